/*
 * Shows an item as an alert with a picture, its texts and a button for each call to action that
 * has an action. The four exported cards differ only in colour, button variant and fallback icon,
 * and all draw through StandardCard. Presses are tracked before the action opens, and closing the
 * alert dismisses the item.
 */
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import {
  Alert,
  Button,
  Emoji,
  HStack,
  Icon,
  type AlertProps,
  type ButtonProps,
  type IconProps,
} from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { ctasOf, useDismissForYouCard, useOpenForYouAction, type ForYouCta } from '../actions'

interface Props {
  item: ForYouItem
  color: AlertProps['color']
  ctaVariant: ButtonProps['variant']
  /** For an item that names no picture. */
  icon?: IconProps['visual']
}

/** An icon of the app, or an emoji. The alert gives an icon its look. */
const Picture = ({ visual, ...look }: Omit<IconProps, 'visual'> & { visual: string }) =>
  isIconNameValid(visual) ? <Icon {...look} visual={visual} /> : <Emoji visual={visual} size="size24" />

/**
 * Accepts a known icon name or a text without any letter, digit or underscore of the Latin
 * alphabet, as an emoji is. "🦷" passes, while an icon name that the app lacks fails both tests and
 * would otherwise be drawn as an emoji. Null and empty text fail too.
 */
const isDrawable = (visual: string | null | undefined) =>
  isIconNameValid(visual) || /^\W+$/.test(visual ?? '')

/** A message with its buttons, which the member can remove. */
function StandardCard({ item, color, ctaVariant, icon }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const open = useOpenForYouAction()
  const dismiss = useDismissForYouCard()
  // May end up undefined, if the item's visual can't be drawn and the card has no fallback; the
  // alert then has no picture and its buttons lose their indent.
  const visual = isDrawable(item.visual) ? item.visual : icon
  // A call to action without an action would give a button that leads nowhere.
  const ctas = ctasOf(item).filter(({ action }) => action)

  function press(cta: ForYouCta) {
    trackEvent({ name: 'for_you_item_clicked', properties: { item } })
    open(cta)
  }

  return (
    <Alert
      color={color}
      icon={visual ? <Picture visual={visual} /> : null}
      title={item.title}
      description={item.content}
      onClose={() => dismiss(item)}
    >
      {ctas.length > 0 && (
        <HStack gap="$px4" sx={{ flexWrap: 'wrap', paddingLeft: visual ? '$px32' : 0 }}>
          {ctas.map((cta, index) => (
            <Button key={index} size="sm" variant={ctaVariant} onPress={() => press(cta)}>
              {cta.title ?? t('app:cta.view')}
            </Button>
          ))}
        </HStack>
      )}
    </Alert>
  )
}

type CardProps = Pick<Props, 'item'>

/**
 * Has no fallback icon, so an item without a drawable visual shows no picture.
 */
export const InfoCard = ({ item }: CardProps) => (
  <StandardCard item={item} color="grey" ctaVariant="secondary" />
)
export const ErrorCard = ({ item }: CardProps) => (
  <StandardCard item={item} color="negative" ctaVariant="primary" icon="RoundedWarning" />
)
export const WarningCard = ({ item }: CardProps) => (
  <StandardCard item={item} color="warning" ctaVariant="primary" icon="TriangularExclamationMark" />
)
export const SuccessCard = ({ item }: CardProps) => (
  <StandardCard item={item} color="positive" ctaVariant="primary" />
)
