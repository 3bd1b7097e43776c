/*
 * Draws a title and, below it, either a line of text when there are no relatives or a description
 * with two rows that lead on. It holds no state and doesn't navigate: a press hands a route name
 * to `onOpen`, and the caller decides how to get there.
 */
import type { ReactNode } from 'react'
import type { RelatedProfile } from '@/api-sdk/common/privacy'
import { ListHeader, ListItem, Text } from '@/design-system'
import { useT } from './typed'

interface Props {
  /**
   * An empty list counts as having no relatives, so a list that is still loading would show that
   * text too.
   */
  relatedProfiles: RelatedProfile[]
  onOpen(route: 'WhoCanSeeMyCaresScreen' | 'WhoseCaresCanISeeScreen'): void
  /** Further rows. Like the others, they show only when there is a relative. */
  children?: ReactNode
}

/** The section of a privacy screen on who sees what in the family. */
export function BasePrivacySettings({ relatedProfiles, onOpen, children }: Props) {
  const t = useT()
  return (
    <>
      <ListHeader title={t('userProfile:profile.privacySettings.title')} />
      {relatedProfiles.length === 0 ? (
        <Text color="grey800">{t('userProfile:profile.privacySettings.no_beneficiary')}</Text>
      ) : (
        <>
          <Text color="grey800">{t('userProfile:profile.privacySettings.description')}</Text>
          <ListItem
            title={t('userProfile:profile.privacySettings.whoCanSeeMyCares.title')}
            decorProps={{ type: 'icon', visual: 'Lock', size: 'size32' }}
            onPress={() => onOpen('WhoCanSeeMyCaresScreen')}
          />
          <ListItem
            title={t('userProfile:profile.privacySettings.whoseCaresCanISee.title')}
            decorProps={{ type: 'icon', visual: 'Eye', size: 'size32' }}
            onPress={() => onOpen('WhoseCaresCanISeeScreen')}
          />
          {children}
        </>
      )}
    </>
  )
}
