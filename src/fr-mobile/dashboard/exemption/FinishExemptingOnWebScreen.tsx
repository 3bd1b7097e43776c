import { Button } from '@/design-system'
import { links } from '@/platform/links'
import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import { getConfig, useFrConfig } from '../../config'
import { AccountState } from '../../gate/account-states/AccountState'
import { Desktop } from '../../gate/account-states/Desktop'
import { useT } from '../../typed'
import { AccountButton } from '../onboarding/previous-cover/AccountButton'

const TEXTS = 'onboarding:finishExemptingOnWeb'

/** Stands in for the exemption's steps while they are switched off. */
export default function FinishExemptingOnWeb() {
  const t = useT()
  const openComposer = useDisplayIntercomComposer()
  const config = useFrConfig()
  // Development has no website of its own.
  const { WEB_HOST } = ['custom', 'dev'].includes(config.env) ? getConfig('stage') : config

  return (
    <AccountState
      picture={<Desktop />}
      title={t(`${TEXTS}.noAccess`)}
      message={t(`${TEXTS}.warningMessage`)}
      action={
        <>
          <Button size="sm" onPress={() => links.openInBrowser(`${WEB_HOST}/login`)}>
            {t(`${TEXTS}.resumeExempting`)}
          </Button>
          <AccountButton />
        </>
      }
      question={t(`${TEXTS}.question`)}
      contactLabel={t(`${TEXTS}.questionSubtitle`)}
      onContactPressed={() => openComposer()}
    />
  )
}
