import { calendarFile } from './calendarFile'

test('no text adds a line of its own, and long lines are folded between letters', () => {
  const notes = `${'é'.repeat(80)}; a, b\r\nATTENDEE:x`
  const startDate = new Date('2026-10-25T02:30:00+01:00')
  const file = calendarFile({ title: 'Séance', notes, startDate, endDate: startDate }, 'one')

  expect(file.split('\r\n').filter((line) => new TextEncoder().encode(line).length > 75)).toEqual([])
  expect(file.replaceAll('\r\n ', '').split('\r\n')).toEqual(
    expect.arrayContaining([
      'DTSTART:20261025T013000Z',
      `DESCRIPTION:${'é'.repeat(80)}\\; a\\, b\\nATTENDEE:x`,
    ]),
  )
})
