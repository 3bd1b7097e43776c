import { spawn } from 'node:child_process'

/**
 * Runs a Node program to its end and keeps what it prints. `onOutput` hears all that it has printed so far.
 * @returns {Promise<{ok: boolean, output: string}>}
 */
export function runNode(args, { onOutput, ...options } = {}) {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, args, { ...options, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text) => {
        output += text
        onOutput?.(output)
      })
    child.on('error', (error) => resolve({ ok: false, output: error.message }))
    child.on('close', (code, signal) =>
      resolve({ ok: code === 0, output: signal ? `${output}\nEnded by ${signal}` : output }),
    )
  })
}
