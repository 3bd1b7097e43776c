import { hasSet } from '@/api-sdk/common/privacy'
import { BeneficiaryPrivacySettingType as Setting } from '@/api-sdk/core/enums/members'
import { Text } from '@/design-system'
import { RelativeSwitch } from '@/shared/common-mobile/privacy/RelativeSwitch'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { WithPrivacySettings } from './WithPrivacySettings'

const SUBJECTS = {
  WhoCanEditChildrenIbanScreen: ['whoCanEditChildrenIban', Setting.ForbidsChildrenIbanEdition],
  WhoCanEditAddressScreen: ['whoCanEditAddress', Setting.ForbidsAddressEdition],
} as const

/** A switch that is on allows; the stored setting forbids. */
export default function WhoCanEditBaseScreen({ route }: FrScreen<keyof typeof SUBJECTS>) {
  const t = useT()
  const [subject, type] = SUBJECTS[route.name]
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
