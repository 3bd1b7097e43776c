import { useT } from '../../typed'
import { EyecareAcuityCTA } from './EyecareAcuityCTA'
import { EyewearCTA } from './EyewearCTA'
import { OpticalNetworkCTA } from './OpticalNetworkCTA'
import { TalkToDietitianCTA } from './TalkToDietitianCTA'
import { TalkToOpticianCTA } from './TalkToOpticianCTA'
import type { OpticianContext } from './useOpenOpticianConversation'

const OPTICIAN_TEXTS = { eyewear: 'eyewear:opticianCTA', contactLenses: 'contactLens:opticianCTA' } as const

interface Props {
  showOpticalNetworkCTA?: boolean
  showEyecareAcuityCTA?: boolean
  showEyewearCTA?: boolean
  showTalkToOpticianCTA?: boolean
  showTalkToDietitianCTA?: boolean
  /** The store whose help it is. */
  context?: OpticianContext
}

/** The services beside a help page's articles. Each button decides itself who sees it, so there may be none. */
export function InfoCenterCTAs(props: Props) {
  const {
    showOpticalNetworkCTA = true,
    showEyecareAcuityCTA = true,
    showEyewearCTA = true,
    showTalkToOpticianCTA = true,
    showTalkToDietitianCTA = true,
    context,
  } = props
  const t = useT()
  const texts = OPTICIAN_TEXTS[context ?? 'eyewear']
  return (
    <>
      {showOpticalNetworkCTA && <OpticalNetworkCTA />}
      {showEyecareAcuityCTA && <EyecareAcuityCTA />}
      {showEyewearCTA && <EyewearCTA />}
      {showTalkToOpticianCTA && (
        <TalkToOpticianCTA
          type="serviceButton"
          context={context}
          title={t(`${texts}.titleHelpCenter`)}
          subtitle={context && t(`${texts}.subtitleHelpCenter`)}
        />
      )}
      {showTalkToDietitianCTA && (
        <TalkToDietitianCTA
          type="serviceButton"
          title={t('shop:dietitianCTA.titleHelpCenter')}
          subtitle={t('shop:dietitianCTA.subtitleHelpCenter')}
        />
      )}
    </>
  )
}
