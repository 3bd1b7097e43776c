import { fade, isColorLight, lighten, withAlpha } from './colorMath'
import { gradientsAsSVGOffsets, resolveGradient } from './gradients'
import { isColor, resolveColor } from './resolveColor'
import { getToken, getTokenValue } from './tokens'

test.each([
  ['grey700', '#656779'],
  ['$grey700', '#656779'],
  ['$indigo500', '#5c59f3'],
  ['$orange700HighContrast', '#cf3302'],
  ['$grey0', '#ffffff'],
  ['#464754', '#464754'],
  ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.5)'],
])('the colour %s is %s', (color, value) => {
  expect(resolveColor(color)).toBe(value)
})

test.each(['grey901', '$action500', 'constructor', '#12', 'green-to-nowhere', ''])(
  'a server’s "%s" is neither a colour nor a gradient',
  (name) => {
    expect(isColor(name)).toBe(false)
    expect(resolveGradient(name)).toBeUndefined()
  },
)

test('a gradient follows from its name', () => {
  expect(resolveGradient('green-to-blue-header')).toEqual({
    from: '#7fca6c',
    to: '#579dff',
    layout: 'header',
  })
  expect(gradientsAsSVGOffsets['orange-to-purple']).toEqual([
    { offset: 0, color: '#ff9359' },
    { offset: 1, color: '#9a5cf5' },
  ])
})

test('tokens give their raw values', () => {
  expect([getTokenValue('$px12', 'size'), getTokenValue('$px0'), getTokenValue(13)]).toEqual([12, 0, 13])
  expect(getTokenValue('$red50', 'color')).toBe('#ffe8e9')
  expect([getToken('$px20'), getToken('$px13'), getToken(20)]).toEqual([20, undefined, undefined])
})

test.each([
  [withAlpha('#ff000080', 1), 'rgba(255, 0, 0, 1)'],
  [withAlpha('white', 0), 'rgba(255, 255, 255, 0)'],
  [fade('rgba(0, 0, 255, 0.8)', 0.5), 'rgba(0, 0, 255, 0.4)'],
  [lighten('hsl(0, 100%, 40%)', 0.5), 'rgba(255, 51, 51, 1)'],
  [lighten('#cccccc', 1), 'rgba(255, 255, 255, 1)'],
  [lighten('#000', 1), 'rgba(0, 0, 0, 1)'],
])('derived colour %#', (derived, expected) => {
  expect(derived).toBe(expected)
})

test('a colour is light by its luminance, not by its channels', () => {
  expect(['#ffffff', '#bcbcbc', '#bbbbbb', '#000000'].map(isColorLight)).toEqual([true, true, false, false])
})
