import { files } from '@/platform/files'
import { assertEnvName, base64ToCacheFile, formatDateTime } from './fromText'

test('a date-time without a zone is the server’s, and is shown in local time', () => {
  const local = new Date(Date.UTC(2024, 2, 1, 2, 30))
  expect(formatDateTime('2024-03-01 02:30:00', 'd H:MM')).toBe(`${local.getDate()} ${local.getHours()}:30`)
})

test('each text becomes a file of its own', async () => {
  const [first, second] = [
    await base64ToCacheFile('scan', 'AP+A', '.pdf'),
    await base64ToCacheFile('scan', 'AP+A', '.pdf'),
  ]
  expect(first).toMatch(/\.pdf$/)
  expect(first).not.toBe(second)
  expect(await files.read(first)).toEqual(new Uint8Array([0, 255, 128]))
})

test('only the listed environments pass', () => {
  expect(() => assertEnvName('stage')).not.toThrow()
  expect(() => assertEnvName(3)).toThrow('Invalid env: 3')
})
