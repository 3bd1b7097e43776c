import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { beFamilies } from '@local-server/be/families'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
const soon = { timeout: 10_000 }
const press = async (text: string | RegExp) =>
  fireEvent.press((await screen.findAllByText(text, {}, soon)).at(-1)!)
const type = async (label: string, text: string) =>
  fireEvent.changeText((await screen.findAllByPlaceholderText(label, {}, soon)).at(-1)!, text)

test('a child who is 25 once a cover in a year begins has no price yet, and the year is told', async () => {
  const WOUT = 2110
  const start = day(366)
  server.world.state(beFamilies).byId(WOUT)!.policy.contract.affiliationDelay = {
    thresholdMonths: 3,
    durationMonths: 12,
    newDependentCoverageStartDate: start,
  }
  server.signIn(WOUT)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' }, soon)
  act(() => rootNavigation.navigate('AddDependentHome'))
  await screen.findByText(/joins more than 3 months after you waits 12 months/, {}, soon)
  fireEvent.press(await screen.findByTestId('add_child_button', {}, soon))
  await press('Continue')
  await press('Boy')
  await type('His first name', 'Tom')
  await type('His last name', 'Claes')
  await press('Continue')
  const [year, month] = day(150).split('-')
  await type('DD/MM/YYYY', `01/${month}/${Number(year) - 25}`)
  await press('Continue')
  expect(await screen.findByText('Ask us for the price', {}, soon)).toBeOnTheScreen()
  // A wrong birth date costs months of cover, and only we can correct it afterwards.
  screen.getByText(new RegExp(`^Born on .*${Number(year) - 25}$`))
  expect(screen.queryByText('Total')).toBeNull()
  await press('Add Tom')
  await waitFor(
    () =>
      expect(screen.getAllByText(new RegExp(`Tom will be covered from .*${start.slice(0, 4)}`))).toBeTruthy(),
    soon,
  )
}, 60_000)
