import { BottomSheet, HeadingNext, Loader } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'
import { Consequence } from './Consequence'
import { usePersonConcerned } from './usePersonConcerned'

export default function SurcoConfirmationModalScreen({ route }: FrScreen<'SurcoConfirmationModal'>) {
  const t = useT()
  const { person, isForMember, error } = usePersonConcerned(route.params)
  if (!person)
    return (
      <BottomSheet.View
        title={error ? t('app:errorScreen.title') : undefined}
        message={t.error(error)}
        closeButton="close"
      >
        {!error && <Loader color="brand" sx={{ marginVertical: '$px56' }} />}
      </BottomSheet.View>
    )

  const { firstName } = person
  const whom = isForMember ? 'default' : 'beneficiary'
  return (
    <BottomSheet.View
      title={t(`app:surcoConfirmationModal.title.${whom}`, { firstName })}
      message={t('app:surcoConfirmationModal.body.paragraph.first')}
      closeButton="close"
    >
      <HeadingNext level="h2" size="xs" sx={{ marginTop: '$px20' }}>
        {t('app:surcoConfirmationModal.body.list.header')}
      </HeadingNext>
      <Consequence
        emojicon="EmojiconVitale"
        title={t('app:surcoConfirmationModal.body.list.first.title')}
        text={t('app:surcoConfirmationModal.body.list.first.subtitle')}
      />
      <Consequence
        emojicon="EmojiconDocScan"
        title={t('app:surcoConfirmationModal.body.list.second.title')}
        text={t('app:surcoConfirmationModal.body.list.second.subtitle')}
      />
      <Consequence
        emojicon="EmojiconKivoCard"
        title={t('app:surcoConfirmationModal.body.list.third.title')}
        text={t(`app:surcoConfirmationModal.body.list.third.subtitle.${whom}`, { firstName })}
      />
    </BottomSheet.View>
  )
}
