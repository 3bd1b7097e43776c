import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { runNode } from './runNode.mjs'
import { EXPO } from './setUp.mjs'

const MANIFEST = 'android/app/src/main/AndroidManifest.xml'
const PROMISES = [
  [MANIFEST, /android:allowBackup="false"/, 'Android backup must be off'],
  [MANIFEST, /android:usesCleartextTraffic="false"/, 'Android must refuse clear-text traffic'],
  ['ios/Kivo/Info.plist', /NSAllowsArbitraryLoads<\/key>\s*<false\/>/, 'iOS must refuse clear-text traffic'],
  ['ios/Kivo/AppDelegate.swift', /diskCapacity: 0/, 'iOS must keep no answers on the disk'],
  [
    'android/app/src/main/res/values/styles.xml',
    /windowLightStatusBar">true/,
    'the status bar must show on white',
  ],
]

/** Writes both native projects in a copy, since `expo prebuild` changes package.json, and reads them back. */
export async function checkNativeProjects(env) {
  const copy = mkdtempSync(join(tmpdir(), 'kivo-'))
  try {
    for (const path of ['package.json', 'app.config.js', 'assets', 'plugins'])
      cpSync(path, join(copy, path), { recursive: true })
    symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction')
    const result = await runNode([EXPO, 'prebuild', '--no-install', '--platform', 'all'], { cwd: copy, env })
    if (!result.ok) return result
    const holds = ([file, pattern]) =>
      existsSync(join(copy, file)) && pattern.test(readFileSync(join(copy, file), 'utf8'))
    const broken = PROMISES.filter((promise) => !holds(promise)).map(([file, , rule]) => `${file}: ${rule}`)
    return { ok: !broken.length, output: broken.join('\n') }
  } finally {
    rmSync(copy, { recursive: true, force: true })
  }
}
