import { HeadingNext, ListHeader, ParagraphNext, Screen, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { FirstInsurerAnswers } from './FirstInsurerAnswers'
import { usePersonConcerned } from './usePersonConcerned'
import { WhoPaysFirst } from './WhoPaysFirst'

export default function SurcoInformationScreen({ navigation, route }: FrScreen<'SurcoDeclaration'>) {
  const concerned = route.params ?? {}
  const t = useT()
  const { person, isForMember, beneficiaryFirstName, error, refetch } = usePersonConcerned(concerned)
  if (!person) return error ? <ErrorScreen error={error} onPress={refetch} /> : <LoadingScreenContainer />

  const whom = isForMember ? 'currentUser' : 'beneficiary'
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:surcoInformationScreen.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton visual="Close" />}
      />
      <Screen.ScrollView>
        <VStack gap="$px8" sx={{ padding: '$px16' }}>
          <HeadingNext level="h1" size="sm">
            {t(`app:surcoInformationScreen.header.${whom}`, { beneficiary: person.firstName })}
          </HeadingNext>
          <ParagraphNext>{t(`app:surcoInformationScreen.body.paragraph.first.${whom}`)}</ParagraphNext>
          <WhoPaysFirst person={person} />
          <ListHeader title={t('app:surcoInformationScreen.header.declaration')} />
          <ParagraphNext>{t('app:surcoInformationScreen.body.paragraph.second')}</ParagraphNext>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <FirstInsurerAnswers
            {...{ person, beneficiaryFirstName }}
            yes={t(`app:surcoInformationScreen.cta.${whom}`)}
            onYes={() => navigation.navigate('SurcoDeclarationPeriod', concerned)}
          />
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
