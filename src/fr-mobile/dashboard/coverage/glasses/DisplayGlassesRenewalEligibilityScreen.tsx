import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { Button, ParagraphNext, VStack } from '@/design-system'
import { useCanOpenStore } from '@/fr-mobile/shopping/useStores'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { CoveragePage } from '../CoveragePage'

const TEXTS = 'coverageTable:healthGuaranteeDetail.displayGlassesRenewalEligibility'

export default function DisplayGlassesRenewalEligibilityScreen({
  navigation,
  route,
}: FrScreen<'DisplayGlassesRenewalEligibility'>) {
  const t = useT()
  const open = useOpen()
  const canBuyGlasses = useCanOpenStore('glasses')
  const { isEligible, isRecent } = route.params ?? {}
  const renewsOn = useEyewearUserEligibilityQuery().data?.forfaitRenewalDate
  const variant = isEligible ? 'eligible' : 'notEligible'
  const paragraph1 = isEligible && isRecent ? 'eligible.early' : (`${variant}.paragraph1` as const)
  const goToShop = canBuyGlasses ? open('ShopTab', { storeType: 'glasses' }) : undefined
  const goOn = isEligible ? goToShop : open('SightHasChanged')
  return (
    <CoveragePage emojis={[isEligible ? '👓' : '💡']} title={t(`${TEXTS}.${variant}.title`)}>
      <VStack gap="$px12">
        <ParagraphNext>{t(`${TEXTS}.${paragraph1}`)}</ParagraphNext>
        {!isEligible && renewsOn && (
          <ParagraphNext>{t(`${TEXTS}.notEligible.renewal`, { date: renewsOn })}</ParagraphNext>
        )}
        <ParagraphNext sx={{ marginBottom: '$px12' }}>{t(`${TEXTS}.${variant}.paragraph2`)}</ParagraphNext>
        <Button size="lg" onPress={() => navigation.goBack()}>
          {t(`${TEXTS}.button`)}
        </Button>
        {goOn && (
          <Button size="lg" variant="secondary" onPress={goOn}>
            {t(`${TEXTS}.${variant}.button`)}
          </Button>
        )}
      </VStack>
    </CoveragePage>
  )
}
