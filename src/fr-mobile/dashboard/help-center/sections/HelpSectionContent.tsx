import { useEffect, type ReactNode } from 'react'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { HelpSection } from '../../help/content'
import { LogoutButton } from './LogoutButton'

interface Props {
  helpSection: HelpSection
  showLogout?: boolean
  children: ReactNode
}

/** The page of a section in the older help center. */
export function HelpSectionContent({
  helpSection: { slug, tag, title, emoji },
  showLogout,
  children,
}: Props) {
  const { trackEvent } = useTracking()
  const name = tag || slug
  useEffect(() => trackEvent({ name: 'link_clicked', properties: { name } }), [name, trackEvent])
  return (
    <ScreenContainer
      title={title}
      titleEmoji={emoji}
      navProps={{ rightItem: showLogout && <LogoutButton /> }}
    >
      {children}
    </ScreenContainer>
  )
}
