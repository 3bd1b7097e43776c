import { fireEvent, render, screen } from '@testing-library/react-native'
import { LinearGradient, Path } from '@/platform/Svg'
import { colors } from '../tokens/colors'
import { Icon } from './Icon'
import { iconList, isIconNameValid } from './iconNames'

const paths = () => screen.UNSAFE_queryAllByType(Path).map((path) => path.props)

test.each([
  ['arrowRightAlt', true],
  ['work', true],
  ['KivoLogo', true],
  ['Unicorn', false],
  ['constructor', false],
  ['__proto__', false],
  ['', false],
  [null, false],
])('the name %p from a server is drawn: %p', (name, isDrawn) => {
  render(<Icon visual={isIconNameValid(name) ? name : null} />)
  expect(paths().length > 0).toBe(isDrawn)
})

test('every listed icon but "None" has a sound path', () => {
  const blank = iconList.filter((name) => {
    render(<Icon visual={name} />)
    return !paths().some(({ d }) => d.startsWith('M') && !d.includes('NaN'))
  })
  expect(blank).toEqual(['None'])
})

test.each([
  [{ variant: 'negative700' }, colors.negative700],
  [{ variant: 'primary' }, colors.action500],
  [{ variant: 'green-to-blue', color: '$white' }, colors.white],
  [{ variant: 'mauve-to-taupe' }, colors.grey800],
] as const)('%j paints it %s', (props, fill) => {
  render(<Icon visual="Tooth" {...props} />)
  expect(paths()).toMatchObject([{ fill }])
})

test('each gradient icon paints with a gradient of its own', () => {
  render(
    <>
      <Icon visual="Tooth" variant="green-to-blue" />
      <Icon visual="Piggy" variant="green-to-blue" />
    </>,
  )
  const ids = new Set(screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => `url(#${props.id})`))
  expect(paths().map(({ fill }) => fill)).toEqual([...ids])
})

test('only a labelled icon reaches screen readers, as a picture or as a button', () => {
  const onPress = jest.fn()
  render(
    <>
      <Icon visual="Tooth" />
      <Icon visual="KivoLogo" aria-label="Kivo" />
      <Icon visual="Trash" aria-label="Remove" onPress={onPress} />
    </>,
  )
  expect(screen.getByRole('img').props['aria-label']).toBe('Kivo')
  fireEvent.press(screen.getByRole('button', { name: 'Remove' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})
