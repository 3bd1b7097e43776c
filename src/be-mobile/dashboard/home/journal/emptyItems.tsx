import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { ListItem, Loader } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { notOnboarded } from '../../../member/coverageStatus'
import { useOpen, useT } from '../../../typed'

export function NoCareListItem() {
  const t = useT()
  return (
    <ListItem
      title={t('app:careCaseJournal.noEvents')}
      decorProps={{ type: 'icon', visual: 'Check', size: 'size32' }}
    />
  )
}

/** A member who isn't onboarded reads the sentence without its link. */
export function NoHospitalizationListItem() {
  const t = useT()
  const open = useOpen()
  const { data, isLoading } = useCurrentOrLastCoverageInfoQuery()
  if (isLoading) return <Loader color="brand" sx={{ marginVertical: '$px24' }} />
  return (
    <ListItem
      title={t('app:careCaseJournal.pointToHospitalization.title')}
      subtitle={
        <>
          {t('app:careCaseJournal.pointToHospitalization.text')}{' '}
          {!notOnboarded(data) && (
            <InlineLink size="size14" onPress={open('Hospitalization')}>
              {t('app:careCaseJournal.pointToHospitalization.link')}
            </InlineLink>
          )}
        </>
      }
      decorProps={{ type: 'icon', visual: 'Piggy', size: 'size32' }}
    />
  )
}
