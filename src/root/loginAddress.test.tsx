import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { countryApps } from './countryApps'

jest.setTimeout(90_000)
const server = withLocalServer()
const slowly = { timeout: 30_000 }

test.each([
  ['fr', 101, 'UpdateBeneficiaryProfile', { insuranceProfileId: 201 }],
  ['be', 2101, 'UpdateEmail', { userId: 2101 }],
  ['es', 6101, 'UpdateEmail', { userId: 6101 }],
] as const)(
  'in %s, a mistyped address doesn’t become the login unseen',
  async (country, id, page, params) => {
    const account = server.world.accounts.find((one) => one.id === id)!
    const former = account.email
    server.signIn(id)
    await renderApp((await countryApps[country]!()).default)
    await waitFor(() => expect(screen.queryAllByRole('tab')).not.toEqual([]), slowly)
    act(() => rootNavigation.navigate(page, params))
    const save = async (email: string) => {
      fireEvent.changeText(await screen.findByLabelText(/^Email/, {}, slowly), email)
      fireEvent.press(screen.getByRole('button', { name: 'Save' }))
      await screen.findByText(email, {}, slowly)
    }

    await save('me@gmial.test')
    fireEvent.press(screen.getByRole('button', { name: 'Correct it' }))
    await save('me@gmail.test')
    expect(account.email).toBe(former)
    fireEvent.press(screen.getByRole('button', { name: 'Yes, save it' }))
    await waitFor(() => expect(account.email).toBe('me@gmail.test'), slowly)
  },
)
