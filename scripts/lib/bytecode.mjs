import { readFileSync, statSync } from 'node:fs'
import { exportApp } from './webBuild.mjs'

/** What Android's bytecode may weigh, in megabytes. */
export const MOST_BYTECODE = 15.7

/** Exports the app for Android and gives the megabytes of its bytecode. */
export async function weighBytecode(env) {
  // With source maps, Hermes moves the debug information out of the bytecode, as it does in a release build.
  const { ok, output } = await exportApp('android', env, 'android', ['--source-maps'])
  if (!ok) throw new Error(output)
  const { bundle } = JSON.parse(readFileSync('dist/android/metadata.json', 'utf8')).fileMetadata.android
  return statSync(`dist/android/${bundle}`).size / 1e6
}

export async function checkBytecode(env) {
  const weight = await weighBytecode(env)
  return {
    ok: weight <= MOST_BYTECODE,
    output: `Android's bytecode weighs ${weight.toFixed(2)} MB, and may weigh ${MOST_BYTECODE}. Look for a package that came in, or more of one, and leave out what nothing of ours calls: UNUSED in metro.config.js.`,
  }
}
