import type { ContactLensCartLine } from '@/api-sdk/fr/contactLensCart'
import { BaseText, Box, HStack, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { useT } from '../../../typed'
import { ContactLensCorrectionDetails } from './ContactLensCorrectionDetails'
import { lineLabel } from './lineLabels'

const PICTURE = 96

/** A product in a cart or an order: its picture, the eye that it is for, and what it corrects. */
export function ContactLensLine({ line }: { line: ContactLensCartLine }) {
  const t = useT()
  return (
    <HStack gap="$px12" sx={{ alignItems: 'center' }}>
      <Box sx={{ backgroundColor: 'grey50', borderRadius: '$px16' }}>
        <Image
          source={line.product.image?.smallUri}
          contentFit="contain"
          style={{ width: PICTURE, height: PICTURE, borderRadius: 16 }}
        />
      </Box>
      <VStack sx={{ flex: 1 }}>
        <BaseText weight="medium">{t(lineLabel(line.type))}</BaseText>
        <ContactLensCorrectionDetails correction={line.variation} />
      </VStack>
    </HStack>
  )
}
