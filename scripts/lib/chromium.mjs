/*
 * Finds a browser that can run, trying `CHROMIUM_PATH` first, then an installed one, then a
 * package fetched into a folder of its own. The first path found is the only one tried: if it
 * doesn't work, the search ends with an error.
 */
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { createRequire } from 'node:module'
import { delimiter, join, resolve } from 'node:path'
import { npm } from './setUp.mjs'

// The shell draws no window, which takes a third less of the processor.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]
const OWN_FOLDER = '.cache/chromium'

function installed() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  // The order of `NAMES` counts before that of the folders, so a headless shell late in the PATH
  // still beats a full browser early in it.
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)))
  const elsewhere = [
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    join(process.env.PROGRAMFILES ?? '', 'Google/Chrome/Application/chrome.exe'),
  ]
  return [...onPath, ...elsewhere].find(existsSync)
}

/** A Chromium that comes as a package, so it needs no other host than the one the packages come from. */
async function packaged() {
  if (process.platform !== 'linux' || process.arch !== 'x64') return undefined
  if (!existsSync(join(OWN_FOLDER, 'node_modules/@sparticuz/chromium'))) {
    console.log('Installing Chromium…')
    if (!npm('install', '--prefix', OWN_FOLDER, '@sparticuz/chromium@147')) return undefined
  }
  // The package lies outside the project's own `node_modules`, so it is required as if from inside
  // its folder.
  const kit = createRequire(resolve(OWN_FOLDER, 'package.json'))('@sparticuz/chromium')
  return (kit.default ?? kit).executablePath()
}

export async function findChromium() {
  const path = process.env.CHROMIUM_PATH || installed() || (await packaged())
  // On Windows it is enough that the file exists; elsewhere it must answer `--version` without an
  // error.
  const runs =
    path && (process.platform === 'win32' ? existsSync(path) : spawnSync(path, ['--version']).status === 0)
  if (!runs)
    throw new Error('No working browser was found: install Chromium or Chrome, or set CHROMIUM_PATH to one.')
  return path
}
