import { useRef } from 'react'
import { useSpaces } from '@/api-sdk/content/spaces'
import { ListItem, type ListItemProps } from '@/design-system'
import { SpaceIcon } from '@/features/spaces/cards/SpaceIcon'
import { InViewport } from '@/shared/common-mobile/screens/InViewport'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'
import { normalizeString } from '../../care-finder/search/tags'
import { useItemsForTriage } from '../../help/professionals/offeredTopics'
import { useNavigateToSelectedTriageItem } from '../triage/destinations'

/** Words by which a topic of the clinic is found too. */
const KEYWORDS: Partial<Record<string, string>> = { general_medicine: 'hospitalisation' }

interface Props {
  /** The page that shows it, for analytics. */
  context: string
  searchTerm: string
}

/** Offers the clinic's topic that fits a word, or else the health space; nothing when neither does. */
export function SmartHealthCTA({ context, searchTerm }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const openTopic = useNavigateToSelectedTriageItem()
  const wasSeen = useRef(false)

  const fits = (words: string) => normalizeString(words).includes(normalizeString(searchTerm))
  const topic = useItemsForTriage().find(({ key, title }) => fits(`${title} ${KEYWORDS[key] ?? ''}`))
  const space = useSpaces({}, { enabled: !topic }).data?.find(({ title }) => fits(title))

  const key = topic?.key ?? space?.slug
  const onPress = topic ? openTopic(topic) : () => navigation.navigate('SpaceScreen', { spaceSlug: key })
  if (!key || !onPress) return null

  const track = (name: 'button_viewed' | 'button_clicked') =>
    trackEvent({ name, properties: { name: 'smart_health_cta', content: key, context } })
  const look: Partial<ListItemProps> = topic
    ? { decorProps: { type: 'icon', visual: topic.visual, size: 'size32', variant: 'orange-to-purple' } }
    : { decorProps: { type: 'custom', component: <SpaceIcon icon={space!.icon} size={32} /> } }
  return (
    <InViewport
      onChange={(isVisible) => {
        if (isVisible && !wasSeen.current) track('button_viewed')
        wasSeen.current ||= isVisible
      }}
    >
      <ListItem
        {...look}
        title={topic?.title ?? space?.title}
        subtitle={t(
          topic
            ? 'app:preventionArticleScreen.clinicCTA.subtitle'
            : 'app:preventionNavigation.spaceCTA.subtitle',
        )}
        onPress={() => {
          track('button_clicked')
          onPress()
        }}
      />
    </InViewport>
  )
}
