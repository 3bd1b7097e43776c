import { waitFor } from '@testing-library/react-native'
import { beFamilies, toDependent } from '@local-server/be/families'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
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
