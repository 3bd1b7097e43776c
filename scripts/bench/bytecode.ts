import { readFileSync, statSync } from 'node:fs'
import type { Benchmark } from '../lib/slowBrowser'
import { exportApp, withoutSettings } from '../lib/webBuild.mjs'

const bytecode: Benchmark = async () => {
  // With source maps, Hermes moves the debug information out of the bytecode, as it does in a release build.
  const { ok, output } = await exportApp('android', withoutSettings(), 'android', ['--source-maps'])
  if (!ok) throw new Error(output)
  const { bundle } = JSON.parse(readFileSync('dist/android/metadata.json', 'utf8')).fileMetadata.android
  return [
    {
      name: 'Android: Hermes bytecode',
      value: statSync(`dist/android/${bundle}`).size / 1e6,
      unit: 'MB',
      goal: 15.7,
    },
  ]
}
export default bytecode
