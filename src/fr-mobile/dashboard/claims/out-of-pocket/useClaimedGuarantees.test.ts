import { waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useClaimedGuarantees } from './useClaimedGuarantees'

const server = withLocalServer()

test('a care is explained by what covered it on its day', async () => {
  const policy = server.world.state(frMembers).byId(101)!.profile!.currentPolicy!
  const option = { id: 4500, optionNumber: 1, startDate: day(-10) }
  Object.assign(policy, { startDate: day(-100), hasOption: true, optionContract: option })
  const useCares = () => [
    useClaimedGuarantees(day(-5)),
    useClaimedGuarantees(day(-20)),
    useClaimedGuarantees(day(-200)),
  ]
  const { result } = renderApiHook(server, useCares, { as: 101 })
  const crownOf = ({ guarantees }: ReturnType<typeof useClaimedGuarantees>) =>
    guarantees.find(({ shortCode }) => shortCode === 'CROWN')?.templatedClaimNon100PcSante
  const expected = [expect.stringMatching(/^450/), expect.stringMatching(/^300/), undefined]
  await waitFor(() => expect(result.current.map(crownOf)).toEqual(expected))
})
