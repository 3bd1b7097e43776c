import { MOST_BYTECODE, weighBytecode } from '../lib/bytecode.mjs'
import type { Benchmark } from '../lib/slowBrowser'
import { withoutSettings } from '../lib/webBuild.mjs'

const bytecode: Benchmark = async () => [
  {
    name: 'Android: Hermes bytecode',
    value: await weighBytecode(withoutSettings()),
    unit: 'MB',
    goal: MOST_BYTECODE,
  },
]
export default bytecode
