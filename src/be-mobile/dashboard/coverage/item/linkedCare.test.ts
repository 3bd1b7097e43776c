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
const [LOTTE, KARIM] = [2101, 2102]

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
