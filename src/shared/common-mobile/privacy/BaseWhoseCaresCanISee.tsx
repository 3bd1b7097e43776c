/*
 * Lists the relatives whose cares the member may see or hide. `sightOf` sorts each into one of
 * three cases, which picks both the status text and the kind of row. A change goes out through
 * `setPrivacySetting`, and the new state comes back in the props.
 */
import type { Id } from '@/api-sdk/core'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import { ListItem } from '@/design-system'
import { StepPage } from '../screens/StepPage'
import { RelativeSwitch } from './RelativeSwitch'
import { sightOf, type PrivacyPageProps } from './settings'
import { useT } from './typed'

const type = BeneficiaryPrivacySettingType.HidesInsuranceData

export function BaseWhoseCaresCanISeeScreen(props: PrivacyPageProps & { currentInsuranceProfileId: Id }) {
  const { currentUserId: userId, relatedProfiles, privacySettings, setPrivacySetting } = props
  const t = useT()
  return (
    <StepPage
      title={t('userProfile:profile.privacySettings.whoseCaresCanISee.title')}
      subtitle={t(
        `userProfile:profile.privacySettings.${relatedProfiles.length ? 'whoseCaresCanISee.description' : 'no_beneficiary'}`,
      )}
    >
      {relatedProfiles.map((relative) => {
        const { id, firstName } = relative
        // The member's insurance profile is needed as well as the user, because a relative's
        // refusal names that profile as its subject.
        const sight = sightOf(relative, { userId, id: props.currentInsuranceProfileId }, privacySettings)
        const status = t(`userProfile:profile.privacySettings.${sight}`)
        // No switch here: the relative's refusal holds whatever the member chooses, so switching
        // would change nothing on the row.
        if (sight === 'cantShow') return <ListItem key={id} title={firstName} subtitle={status} />
        return (
          <RelativeSwitch
            key={id}
            firstName={firstName}
            status={status}
            isVisible={sight === 'visible'}
            onChange={(isVisible) =>
              setPrivacySetting({ userId, subjectInsuranceProfileId: id, type, value: !isVisible })
            }
          />
        )
      })}
    </StepPage>
  )
}
