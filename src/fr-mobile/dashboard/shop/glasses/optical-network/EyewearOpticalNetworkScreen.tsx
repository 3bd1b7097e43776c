import { Button, Heading, HStack, Li, ParagraphNext, Screen, Tag, Text, Ul, VStack } from '@/design-system'
import { usePolicyBanner } from '../../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../../typed'
import { useOpticalNetwork } from '../../../care-finder/useOpticalNetwork'
import { PartnerLogos } from './PartnerLogos'
import { ProgressiveLenses } from './ProgressiveLenses'

const TEXTS = 'eyewear:opticalNetwork'

export default function EyewearOpticalNetworkScreen({ navigation }: FrScreen<'EyewearOpticalNetwork'>) {
  const t = useT()
  const { opticalNetworkSpeciality } = useOpticalNetwork()
  const showOnMap = () =>
    navigation.navigate('KivoMap', { tag: opticalNetworkSpeciality?.label, searchOpticalNetwork: true })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav
        title={t(`${TEXTS}.networkInfo.title`)}
        leftItem={<Screen.BackButton />}
        banner={usePolicyBanner()}
      />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <VStack gap="$px40" sx={{ paddingBottom: '$px24' }}>
            <PartnerLogos />
            <VStack gap="$px16">
              <Heading variant="md" marginBottom={0}>
                {t(`${TEXTS}.networkInfo.title`)}
              </Heading>
              <ParagraphNext>{t(`${TEXTS}.networkInfo.paragraph`)}</ParagraphNext>
              <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
                {(['partners', 'frameDiscount', 'lensDiscount'] as const).map((tag) => (
                  <Tag key={tag} color="grey">
                    {t(`${TEXTS}.networkInfo.tag.${tag}`)}
                  </Tag>
                ))}
              </HStack>
              <Button size="lg" icon="MapLocation" onPress={showOnMap}>
                {t(`${TEXTS}.networkInfo.cta.map`)}
              </Button>
            </VStack>
            <ProgressiveLenses />
            <VStack gap="$px16">
              <Heading variant="sm" marginBottom={0}>
                {t(`${TEXTS}.conditions.title`)}
              </Heading>
              <Ul size="size16">
                <Li>{t(`${TEXTS}.conditions.listItem.first`)}</Li>
                <Li>{t(`${TEXTS}.conditions.listItem.second`)}</Li>
              </Ul>
            </VStack>
            <Text size="size14" color="grey700">
              {t(`${TEXTS}.footer`)}
            </Text>
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
