// Metro with hot reload, and the local server on the same port. `--lan` lets phones on the network in.
import { spawn } from 'node:child_process'
import { EXPO, freePort, setUp } from './lib/setUp.mjs'

setUp()
const port = await freePort(8081, 'npm run dev')
const flags = process.argv.slice(2)
const reach = flags.includes('--lan') ? [] : ['--localhost']

// Expo stops watching files when CI is set. Its offline mode can't be combined with a choice of host.
const { CI: _ci, EXPO_OFFLINE: _offline, ...env } = process.env
const metro = spawn(process.execPath, [EXPO, 'start', '--web', '--port', port, ...reach, ...flags], {
  stdio: 'inherit',
  env: { ...env, BROWSER: 'none', EXPO_NO_DEPENDENCY_VALIDATION: '1' },
})
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => metro.kill(signal))
metro.on('exit', (code) => process.exit(code ?? 0))
