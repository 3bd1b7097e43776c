/**
 * Reads Server-Sent Events from a text that arrives piece by piece, wherever it is cut. `onMessage` gets the data
 * of each event.
 */
export function createEventReader(onMessage: (data: string) => void) {
  let unread = ''
  return function read(piece: string) {
    const blocks = (unread + piece).split(/\r?\n\r?\n/)
    unread = blocks.pop() ?? ''
    for (const block of blocks) {
      const lines = block.split(/\r?\n/).filter((line) => line.startsWith('data:'))
      if (lines.length) onMessage(lines.map((line) => line.replace(/^data: ?/, '')).join('\n'))
    }
  }
}
