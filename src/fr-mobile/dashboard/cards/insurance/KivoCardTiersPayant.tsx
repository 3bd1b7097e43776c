import { Image } from 'react-native'
import {
  KIVO_CARD_AMC_CODE,
  KIVO_CARD_CONVENTION_CODE,
  KIVO_CARD_CSR_CODE,
  KIVO_CARD_TELETRANSMISSION_NUMBER,
} from '@/api-sdk/fr/enums/almerys'
import { useDatamatrixQuery } from '@/api-sdk/fr/insurance/digitalCard'
import type { User } from '@/api-sdk/fr/records/user'
import { Box, HStack, Loader, Text, VStack, type Sx } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { formatString } from '../../../identity/masks'
import { useT } from '../../../typed'

type Code = 'teletransmission' | 'csr' | 'convention' | 'amc' | 'clientId'

const square = { width: 100, height: 100 }
const codes: Sx = { flexWrap: 'wrap', alignItems: 'flex-start', rowGap: '$px16' }

export function KivoCardTiersPayant({ user }: { user: User }) {
  const t = useT()
  const { data: uri, isError, isFetching, refetch } = useDatamatrixQuery(user.id, user.tpCardIdentifier)
  const isStacked = useHasLargeLetters()
  const code = (name: Code, width: `${number}%`, value: string | null) => (
    <Box sx={{ width: isStacked ? '100%' : width }}>
      <LabeledValueBox label={t(`app:kivoCardTiersPayant.label.${name}`)} value={value} />
    </Box>
  )

  return (
    <VStack gap="$px16" sx={{ paddingVertical: '$px8' }}>
      <HStack gap="$px24" sx={{ alignItems: 'center' }}>
        {uri ? (
          <Image
            source={{ uri }}
            style={square}
            accessibilityLabel={t('app:kivoCardTiersPayant.datamatrix.label')}
          />
        ) : (
          isFetching && (
            <Box sx={{ ...square, alignItems: 'center', justifyContent: 'center' }}>
              <Loader color="brand" />
            </Box>
          )
        )}
        <LogoAlmerys />
      </HStack>
      {!uri && isError && (
        <IncompleteNotice
          message={t(`app:kivoCardTiersPayant.datamatrix.${user.tpCardIdentifier ? 'failed' : 'toCome'}`)}
          onRetry={refetch}
        />
      )}
      <HStack sx={codes}>
        {code(
          'teletransmission',
          '54%',
          `Almerys ${formatString(KIVO_CARD_TELETRANSMISSION_NUMBER, 'XX XXX XXX')}`,
        )}
        {code('csr', '16%', formatString(KIVO_CARD_CSR_CODE, 'XXX'))}
        {code('convention', '30%', formatString(KIVO_CARD_CONVENTION_CODE, 'XX'))}
      </HStack>
      <HStack sx={codes}>
        {code('amc', '50%', formatString(KIVO_CARD_AMC_CODE, 'XX XXX XXX'))}
        {code('clientId', '50%', user.tpCardIdentifier)}
      </HStack>
    </VStack>
  )
}

const LogoAlmerys = () => (
  <Box sx={{ width: 120, height: 40, justifyContent: 'center' }}>
    <Text size="size24" weight="bold" color="blue700" maxFontSizeMultiplier={1}>
      almerys
    </Text>
  </Box>
)
