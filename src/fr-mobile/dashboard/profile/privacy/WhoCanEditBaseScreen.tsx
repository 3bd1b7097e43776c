import { hasSet } from '@/api-sdk/common/privacy'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import { Text } from '@/design-system'
import { RelativeSwitch } from '@/shared/common-mobile/privacy/RelativeSwitch'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { WithPrivacySettings } from './WithPrivacySettings'

const TYPES = {
  whoCanEditChildrenIban: BeneficiaryPrivacySettingType.ForbidsChildrenIbanEdition,
  whoCanEditAddress: BeneficiaryPrivacySettingType.ForbidsAddressEdition,
}

/** A switch that is on allows; the stored setting forbids. */
export function WhoCanEditBaseScreen({ subject }: { subject: keyof typeof TYPES }) {
  const t = useT()
  const type = TYPES[subject]
  return (
    <WithPrivacySettings onlyAdults>
      {({ currentUserId: userId, relatedProfiles, privacySettings, setPrivacySetting }) => (
        <StepPage title={t(`privacySettings:${subject}.title`)}>
          <Text color="grey800">{t(`privacySettings:${subject}.paragraph1`)}</Text>
          <Text color="grey800">{t(`privacySettings:${subject}.paragraph2`)}</Text>
          {relatedProfiles.map(({ id, firstName }) => {
            const isForbidden = hasSet(privacySettings, userId, type, id)
            return (
              <RelativeSwitch
                key={id}
                firstName={firstName}
                status={t(`privacySettings:${subject}.${isForbidden ? 'notAllowedToEdit' : 'allowedToEdit'}`)}
                isVisible={!isForbidden}
                onChange={(isAllowed) =>
                  setPrivacySetting({ userId, subjectInsuranceProfileId: id, type, value: !isAllowed })
                }
              />
            )
          })}
        </StepPage>
      )}
    </WithPrivacySettings>
  )
}
