import { render, screen, userEvent } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { links } from '@/platform/links'
import { Logger } from '@/foundation/logger'
import { A } from './A'
import { ANext } from './ANext'
import { Text } from './Text'

const href = 'https://example.com/terms'
afterEach(() => jest.restoreAllMocks())

describe.each(['alone', 'in a sentence'])('a link %s', (place) => {
  test.each([
    ['A opens its address and nothing else', A, { href }, 'link', 1, 0],
    ['A without an address calls its handler', A, {}, 'link', 0, 1],
    ['ANext does both', ANext, { href }, 'link', 1, 1],
    ['ANext without an address is a button', ANext, {}, 'button', 0, 1],
    ['a disabled ANext is plain text', ANext, { href, disabled: true }, null, 0, 0],
  ] as const)('%s', async (_, Link, props, role, opened, called) => {
    const open = jest.spyOn(links, 'open').mockResolvedValue(true)
    const onPress = jest.fn()
    const link = (
      <Link {...props} onPress={onPress}>
        terms
      </Link>
    )
    render(place === 'alone' ? link : <Text>Read the {link}</Text>)
    await userEvent.press(screen.getByText('terms'))

    expect([open.mock.calls.length, onPress.mock.calls.length]).toEqual([opened, called])
    expect(screen.queryByRole(/link|button/)?.props.role ?? null).toBe(role)
  })
})

test('in a sentence Android’s screen reader finds links alone, so a button there is one', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  render(
    <Text>
      Or <ANext onPress={() => {}}>write to us</ANext>
    </Text>,
  )
  expect(screen.getByText('write to us').props.role).toBe('link')
})

test('an address that doesn’t open is not logged', async () => {
  jest.spyOn(links, 'open').mockResolvedValue(false)
  const warn = jest.spyOn(Logger, 'warn').mockImplementation()
  render(<A href={`${href}?token=secret`}>terms</A>)
  await userEvent.press(screen.getByRole('link'))
  expect(warn.mock.calls).toEqual([['Failed to open href']])
})
