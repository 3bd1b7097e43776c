import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'

const example = readFileSync('.env.example', 'utf8')
const required = example.slice(0, example.indexOf('# --- Optional')).match(/^KIVO_\w+/gm) ?? []

function release(names: string[]) {
  const env = {
    NODE_ENV: 'test' as const,
    RELEASE: '1',
    ...Object.fromEntries(names.map((name) => [name, 'set'])),
  }
  return spawnSync(process.execPath, ['app.config.js'], { env, encoding: 'utf8' })
}

test('a release needs exactly the settings that the example file calls required', () => {
  expect(release(required).status).toBe(0)

  const { status, stderr } = release([])
  expect(status).toBe(1)
  expect(required.filter((name) => !stderr.includes(name.replace('KIVO_', '')))).toEqual([])
})
