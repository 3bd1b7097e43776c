import { CommonActions } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { Button, VStack } from '@/design-system'
import { asText, type Fields } from '@/shared/common-mobile/notifications/values'
import { useFrNavigation, useT } from '../../../typed'
import { FREE_HEALTH_PROFESSIONALS } from '../../care-finder/specialityTags'
import { EyecareAcuityCTA } from '../../service-buttons/EyecareAcuityCTA'
import { EyewearCTA } from '../../service-buttons/EyewearCTA'
import { MapButton, ProfessionalButton } from './ProfessionalButtons'
import { useLogErrorIfCannotNavigateTo } from './useLogErrorIfCannotNavigateTo'

interface MapProps {
  /** A speciality, as the map's search words it. */
  tag: string | null | undefined
  label: string | null | undefined
  onNavigate?(): void
}

/** The way to a professional: the member's own, and those on the map. */
export function KivoMapCTA({ tag, label, onNavigate }: MapProps) {
  const t = useT()
  const isFree = FREE_HEALTH_PROFESSIONALS.includes(tag?.toLowerCase() ?? '')
  return (
    <VStack gap="$px8">
      <ProfessionalButton
        tag={tag}
        subtitle={t('app:proactiveCareNotificationInfo.makeAnAppointment')}
        onNavigate={onNavigate}
      />
      <MapButton
        tag={tag}
        title={label || t('app:proactiveCareNotificationInfo.findProfessional')}
        subtitle={t(`app:proactiveCareNotificationInfo.${isFree ? 'nearYou' : 'nearYouAndWellReimbursed'}`)}
        onNavigate={onNavigate}
      />
    </VStack>
  )
}

interface Props {
  variant: ComponentProps<typeof Button>['variant']
  label: string | null | undefined
  /** The editors name a route. */
  screenName: string
  screenParams?: Fields
  onNavigate?(): void
}

export function ProactiveCareCTA({ screenName, screenParams, ...rest }: Props) {
  if (screenName === 'KivoMap') return <KivoMapCTA {...rest} tag={asText(screenParams?.tag)} />
  if (screenName === 'EyecareAcuity') return <EyecareAcuityCTA onNavigate={rest.onNavigate} />
  // Editors write both names for the glasses in the shop.
  if (['ShopTab', 'EyewearJourney'].includes(screenName)) return <EyewearCTA onNavigate={rest.onNavigate} />
  return <RouteCTA {...rest} {...{ screenName, screenParams }} />
}

function RouteCTA({ variant, label, screenName, screenParams, onNavigate }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  if (!useLogErrorIfCannotNavigateTo(screenName)) return null

  function open() {
    navigation.dispatch(CommonActions.navigate(screenName, screenParams))
    onNavigate?.()
  }
  return (
    <Button variant={variant} onPress={open}>
      {label || t('app:proactiveCareNotificationInfo.learnMore')}
    </Button>
  )
}
