import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { ListItem, Loader } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { notOnboarded } from '../../../member/coverageStatus'
import { useOpen, useT } from '../../../typed'

/** The link and the space after it. A member who isn't onboarded reads the sentence without. */
function useLink(route: 'Health' | 'Hospitalization', words: string) {
  const onPress = useOpen()(route)
  const { data, isLoading } = useCurrentOrLastCoverageInfoQuery()
  const link = !notOnboarded(data) && (
    <>
      <InlineLink size="size14" onPress={onPress}>
        {words}
      </InlineLink>{' '}
    </>
  )
  return { link, isLoading }
}

const loader = <Loader color="brand" sx={{ marginVertical: '$px24' }} />

export function NoCareListItem() {
  const t = useT()
  const { link, isLoading } = useLink('Health', t('app:careCaseJournal.pointToHealthTab.link'))
  if (isLoading) return loader
  return (
    <ListItem
      title={t('app:careCaseJournal.noEvents')}
      subtitle={
        <>
          {t('app:careCaseJournal.pointToHealthTab.prefix')} {link}
          {t('app:careCaseJournal.pointToHealthTab.suffix')}
        </>
      }
      decorProps={{ type: 'icon', visual: 'Check', size: 'size32' }}
    />
  )
}

export function NoHospitalizationListItem() {
  const t = useT()
  const { link, isLoading } = useLink('Hospitalization', t('app:careCaseJournal.pointToHospitalization.link'))
  if (isLoading) return loader
  return (
    <ListItem
      title={t('app:careCaseJournal.pointToHospitalization.title')}
      subtitle={
        <>
          {t('app:careCaseJournal.pointToHospitalization.text')} {link}
        </>
      }
      decorProps={{ type: 'icon', visual: 'Piggy', size: 'size32' }}
    />
  )
}
