import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

test('phones get the messenger’s script as its source and its kit are now', () => {
  const packed = join(mkdtempSync(join(tmpdir(), 'kivo-')), 'script.ts')
  execFileSync(process.execPath, ['scripts/bundle-messenger.mjs', packed])
  expect(readFileSync('src/platform/messengerScript.generated.ts', 'utf8')).toBe(readFileSync(packed, 'utf8'))
})
