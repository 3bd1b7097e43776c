import { useIsFetching } from '@tanstack/react-query'
import { waitFor } from '@testing-library/react-native'
import { beFamilies, toDependent } from '@local-server/be/families'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useUserSevereIllnessQuery } from '@/api-sdk/be/severeIllnesses'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import { useIsCareHidden } from '../../../member/forWhom'
import { CoverageCategoryEnum } from '../categories'
import { useLinkedCare } from './ContextualCoverage'

const server = withLocalServer()
const [LOTTE, KARIM, NOOR] = [2101, 2102, 2103]

test('only of the dentist is it known that nothing more is paid, while somebody’s care is hidden', async () => {
  const { byId, privacySettings } = server.world.state(beFamilies)
  const [lotte, karim] = [byId(LOTTE)!, byId(KARIM)!]
  privacySettings.push({
    userId: KARIM,
    insuranceProfileId: karim.profile.id,
    subjectInsuranceProfileId: lotte.profile.id,
    type: BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData,
    value: true,
  })
  const useCareOf = (who: typeof lotte, category: CoverageCategoryEnum) =>
    useLinkedCare({ person: toDependent(who), category })
  const { result } = renderApiHook(
    server,
    () => [
      useCareOf(lotte, CoverageCategoryEnum.ConsultationOrTherapy),
      useCareOf(karim, CoverageCategoryEnum.ConsultationOrTherapy),
      useCareOf(karim, CoverageCategoryEnum.Dental),
    ],
    { as: LOTTE },
  )
  await waitFor(() => expect(result.current.map(({ isKnown }) => isKnown)).toEqual([true, false, true]))
})

test.each([
  [0, ['hospitalization', 'severeIllness']],
  [-1, ['hospitalization']],
])('when a recognition ends %s days from today, other care is linked to %p', async (last, expected) => {
  const { byId, illnesses } = server.world.state(beFamilies)
  const person = toDependent(byId(KARIM)!)
  illnesses[0]!.endDate = day(last)
  const { result } = renderApiHook(
    server,
    () => {
      const { events, isKnown } = useLinkedCare({
        person,
        category: CoverageCategoryEnum.ConsultationOrTherapy,
      })
      const recognition = useUserSevereIllnessQuery(illnesses[0]!.id)
      const isHidden = useIsCareHidden(KARIM)
      return {
        hasSettled: recognition.isSuccess && isHidden === false,
        isKnown,
        kinds: events.map(({ kind }) => kind),
      }
    },
    { as: KARIM },
  )
  // A bill may be for care from before that end, so it is never told that no more is paid.
  await waitFor(() => expect(result.current).toEqual({ hasSettled: true, isKnown: false, kinds: expected }))
})

test.each([
  ['not_covered', true],
  ['in_review', false],
  ['partially_covered', false],
] as const)('while a stay is "%s", it is known that no other care is paid: %p', async (status, expected) => {
  const { byId, declarations } = server.world.state(beFamilies)
  const noor = byId(NOOR)!
  const own = declarations.filter(({ insuranceProfileId }) => insuranceProfileId === noor.profile.id)
  for (const stay of own) stay.status = status
  const { result } = renderApiHook(
    server,
    () => {
      const care = { person: toDependent(noor), category: CoverageCategoryEnum.ConsultationOrTherapy }
      const { isKnown } = useLinkedCare(care)
      const isHidden = useIsCareHidden(NOOR)
      return { hasSettled: useIsFetching() === 0 && isHidden === false, isKnown }
    },
    { as: LOTTE },
  )
  await waitFor(() => expect(result.current).toEqual({ hasSettled: true, isKnown: expected }))
})
