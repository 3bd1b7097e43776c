/*
 * Checks the answer to “Is somebody missing?” on the screen that asks whom the papers are for. It
 * depends on who is signed in: one member is told to add the newborn, the other is told who can.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(90_000)
const server = withLocalServer()
/**
 * For the first searches, which wait for the whole app to start and load.
 */
const slowly = { timeout: 25_000 }

test.each([
  [
    'a holder who is alone on the contract',
    140,
    'Malik',
    /^Add them to your contract first, such as a newborn/,
  ],
  ['a partner, who can’t add anybody,', 102, 'Camille', /^Camille can add them/],
])('%s reads what to do with the papers of a newborn', async (_, member, listed, answer) => {
  server.signIn(member)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('SelectBeneficiaryUploadFlow'))
  await screen.findByText(listed, {}, slowly)
  fireEvent.press(await screen.findByText('Is somebody missing?', {}, slowly))
  expect(await screen.findByText(answer)).toBeVisible()
})
