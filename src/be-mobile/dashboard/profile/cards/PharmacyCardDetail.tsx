import type { BeDependent } from '@/api-sdk/be/records/family'
import { Box, Loader, Text } from '@/design-system'
import { Image } from '@/platform/Image'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { fullNameOf } from '@/foundation/strings'
import { formatAssurPharmaNumber } from '../../../formats/formats'
import { useT } from '../../../typed'
import { CardPage } from './CardPage'
import { useBarcode } from './useBarcode'

const BARCODE_HEIGHT = 120

/** The number shows also without its barcode, since a pharmacist can type it. */
export function PharmacyCardDetail({ dependent }: { dependent: BeDependent }) {
  const t = useT()
  const { uri, isLoading, retry } = useBarcode(dependent.id)
  const number = dependent.insuranceProfile?.assurPharmaId
  return (
    <CardPage network="pharmacy" dependent={dependent} help={t('app:cards.assurPharmaHelpMessage')}>
      <Box sx={{ alignSelf: 'stretch', minHeight: BARCODE_HEIGHT, justifyContent: 'center' }}>
        {uri ? (
          <Image
            source={{ uri }}
            cachePolicy="none"
            contentFit="fill"
            accessibilityLabel={t('app:cards.barcode', { name: fullNameOf(dependent.user) })}
            style={{ height: BARCODE_HEIGHT }}
          />
        ) : isLoading ? (
          <Loader />
        ) : (
          <IncompleteNotice message={t('app:cards.barcodeNotLoaded')} onRetry={async () => retry()} />
        )}
      </Box>
      {number ? (
        <Text size="size16" selectable>
          {formatAssurPharmaNumber(number)}
        </Text>
      ) : null}
    </CardPage>
  )
}
