/*
 * Lists the relatives with a switch for each, by which the member lets them see the member's cares
 * or refuses it. The settings come in as props and a change goes out through `setPrivacySetting`,
 * so nothing is kept here. Without relatives the subtitle says so, and a notice still shows.
 */
import { hasSet } from '@/api-sdk/common/privacy'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import { Text } from '@/design-system'
import { StepPage } from '../screens/StepPage'
import { RelativeSwitch } from './RelativeSwitch'
import type { PrivacyPageProps } from './settings'
import { useT } from './typed'

const type = BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData

/** `notice` says what a relative sees all the same. */
export function BaseWhoCanSeeMyCaresScreen({ notice, ...props }: PrivacyPageProps & { notice?: string }) {
  const { currentUserId: userId, relatedProfiles, privacySettings, setPrivacySetting } = props
  const t = useT()
  return (
    <StepPage
      title={t('userProfile:profile.privacySettings.whoCanSeeMyCares.title')}
      subtitle={t(
        `userProfile:profile.privacySettings.${relatedProfiles.length ? 'whoCanSeeMyCares.description' : 'no_beneficiary'}`,
      )}
    >
      {relatedProfiles.map(({ id, firstName }) => {
        // What is stored is the refusal, the opposite of the switch: switched off, `isVisible` is
        // false and `value: true` is sent; switched on, `false` takes the refusal back.
        const isRefused = hasSet(privacySettings, userId, type, id)
        return (
          <RelativeSwitch
            key={id}
            firstName={firstName}
            status={t(
              `userProfile:profile.privacySettings.whoCanSeeMyCares.${isRefused ? 'refused' : 'allowed'}`,
            )}
            isVisible={!isRefused}
            onChange={(isVisible) =>
              setPrivacySetting({ userId, subjectInsuranceProfileId: id, type, value: !isVisible })
            }
          />
        )
      })}
      {notice && <Text color="grey800">{notice}</Text>}
    </StepPage>
  )
}
