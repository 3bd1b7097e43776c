import type { IncomingMessage, Server } from 'node:http'
import { WebSocketServer } from 'ws'
import type { Connect } from './outside/liveService'

const LIVE_PATH = '/outside/pusher/app/'

/**
 * Answers the live service's WebSockets on a port. Metro closes every socket that it doesn't know, so the
 * port's earlier listeners only hear of the others.
 */
export function answerSockets(port: Server, serviceFor: (request: IncomingMessage) => Connect) {
  const sockets = new WebSocketServer({ noServer: true })
  const earlier = port.listeners('upgrade')

  port.removeAllListeners('upgrade').on('upgrade', (request, line, head) => {
    if (!request.url?.startsWith(LIVE_PATH)) {
      if (earlier.length === 0) line.destroy()
      for (const listener of earlier) listener.call(port, request, line, head)
      return
    }
    sockets.handleUpgrade(request, line, head, (socket) => {
      socket.on('error', () => socket.terminate())
      try {
        const { onText, onClose } = serviceFor(request)(socket)
        socket.on('message', (text) => onText(String(text))).on('close', onClose)
      } catch {
        // The local server's sources don't load at the moment, which its pages tell.
        socket.terminate()
      }
    })
  })
}
