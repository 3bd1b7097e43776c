import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useAddDependentMutation, useInviteDependentMutation } from './family'

const server = withLocalServer()
const carla = {
  type: 'child',
  sex: 'F',
  firstName: 'Carla',
  lastName: 'Molina Iglesias',
  birthDate: '2021-01-19',
} as const

test('whoever is insured or invited already is refused', async () => {
  const { current } = renderApiHook(
    server,
    () => ({ add: useAddDependentMutation().mutateAsync, invite: useInviteDependentMutation().mutateAsync }),
    { as: 6101 },
  ).result
  const refused = { status: 409 }
  await act(() => expect(current.add(carla)).rejects.toMatchObject(refused))
  const elsewhere = { dependentId: 6102, inviteEmail: 'elsewhere@example.test' }
  await act(() => expect(current.invite(elsewhere)).rejects.toMatchObject(refused))
})
