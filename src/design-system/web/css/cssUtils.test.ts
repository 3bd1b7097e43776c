/*
 * Checks what `responsiveStyle` makes of a breakpoint object and of a plain key.
 */
import { responsiveStyle } from './cssUtils'

test('the smallest breakpoint’s style holds below all others, and each other from its width upward', () => {
  const table = { small: { fontSize: 14 }, big: { fontSize: 18 } }
  expect(responsiveStyle({ md: 'big', sm: 'small' }, table)).toEqual({
    '@media(min-width: 768px)': table.big,
    '@media(min-width: 576px)': table.small,
    fontSize: 14,
  })
  // A plain key returns the table's own object, not a copy.
  expect(responsiveStyle('big', table)).toBe(table.big)
})
