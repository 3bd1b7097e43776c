import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { beFamilies } from '@local-server/be/families'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import BeApp from '@/be-mobile/BeApp'
import { appState } from '@/platform/appState'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { withLocalServer } from './server'
import { renderApp } from './testApp'

/** For whole-app tests of Belgium's sample families: each test file that imports this has a server of its own. */
export const server = withLocalServer()
export const [LOTTE, KARIM, NOOR, JONAS, WOUT] = [2101, 2102, 2103, 2105, 2110]
export const families = () => server.world.state(beFamilies)
export const person = (id: number) => families().byId(id)!
export const addAccount = (id: number) =>
  server.world.accounts.push({
    ...server.world.accounts[0]!,
    country: 'be',
    id,
    email: `${id}@example.test`,
  })
export const hideCare = (of: number, from: number) =>
  families().privacySettings.push({
    userId: of,
    insuranceProfileId: person(of).profile.id,
    subjectInsuranceProfileId: person(from).profile.id,
    type: BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData,
    value: true,
  })
export const turnOn = (id: number, name: string) => server.control(`/be/members/${id}/switches/${name}`)

export const texts = () =>
  screen.queryAllByText(/./).map(({ props }) =>
    [props.children]
      .flat(9)
      .filter((one) => typeof one === 'string')
      .join(''),
  )
export const slowly = { timeout: 10_000 }
export const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 600)))
export const see = (words: string) => waitFor(() => expect(texts()).toContain(words), slowly)
export const isAt = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

const returns = jest.spyOn(appState, 'onReturn')
/** After a look at another app, what is shown is asked for again. */
export const comeBack = () => act(() => returns.mock.calls.forEach(([tell]) => tell(5000)))

export async function press(words: string | RegExp) {
  await waitFor(() => expect(screen.queryAllByText(words).length).toBeGreaterThan(0), slowly)
  fireEvent.press(screen.getAllByText(words).at(-1)!)
  await pause()
}
export async function open(route: string, params?: object) {
  act(() => rootNavigation.navigate(route, params))
  await pause()
}
export async function start(who: number) {
  server.signIn(who)
  await renderApp(BeApp)
  await see('Profile')
  await pause()
}
