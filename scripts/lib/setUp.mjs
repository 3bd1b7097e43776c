// Runs before the packages are there: only Node's own modules may be imported.
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { fileURLToPath } from 'node:url'

/** Ends on one sentence that says what to do. */
export function stop(sentence) {
  console.error(sentence)
  process.exit(1)
}

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'))

function checkNode() {
  const wanted = readJson('package.json').engines.node.replace('>=', '')
  if (process.versions.node.localeCompare(wanted, 'en', { numeric: true }) < 0)
    stop(`Kivo needs Node ${wanted} or later and this is ${process.versions.node}: install a newer one.`)
}

function arePackagesInstalled() {
  const record = 'node_modules/.package-lock.json'
  if (!existsSync(record)) return false
  const installed = readJson(record).packages
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, wanted]) => !path || wanted.optional || wanted.version === installed[path]?.version,
  )
}

export function npm(...args) {
  const quiet = ['--no-audit', '--no-fund', '--loglevel=error']
  return (
    spawnSync('npm', [...args, ...quiet], { stdio: 'inherit', shell: process.platform === 'win32' })
      .status === 0
  )
}

/**
 * A registry sometimes leaves one of a thousand downloads hanging, and npm gives up on all of them then.
 * A minute of silence is enough to tell, and the next try takes what has arrived from npm's cache.
 */
function installPackages() {
  const patiently = ['--prefer-offline', '--fetch-timeout=60000', '--fetch-retries=5']
  return [1, 2, 3, 4, 5].some((attempt) => {
    if (attempt > 1) console.log('Not all packages could be installed. Trying again…')
    return npm('ci', '--include=dev', ...patiently)
  })
}

/** What every command does first: go to the project's root, check Node and install what is missing. */
export function setUp() {
  process.chdir(fileURLToPath(new URL('../..', import.meta.url)))
  checkNode()
  Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' })
  if (arePackagesInstalled()) return
  console.log('Installing the packages (about a minute)…')
  if (!installPackages()) stop('The packages could not be installed: check the connection and try again.')
}

/** The port of PORT, or the command's usual one, once it is known to be free. */
export async function freePort(usual, command) {
  const port = Number(process.env.PORT ?? usual)
  if (!Number.isInteger(port) || port < 1 || port > 65535) stop('Set PORT to a number from 1 to 65535.')
  for (const host of ['127.0.0.1', '::1']) {
    const error = await new Promise((resolve) => {
      const probe = createServer().on('error', resolve)
      probe.listen(port, host, () => probe.close(resolve))
    })
    if (['EADDRINUSE', 'EACCES'].includes(error?.code))
      stop(`Port ${port} is taken: close what uses it, or run "PORT=${port + 1} ${command}".`)
  }
  return port
}

export const EXPO = 'node_modules/expo/bin/cli'
