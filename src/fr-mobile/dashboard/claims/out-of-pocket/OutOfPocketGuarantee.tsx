import type { HealthGuarantee } from '@/api-sdk/fr/records/guarantee'
import { Box, Card, Emoji, HStack, Text, VStack, type Color } from '@/design-system'
import { useT } from '../../../typed'
import { TemplatedText } from '../../../policy/markup/TemplatedText'
import { claimsOf } from './outOfPocketRules'

export function OutOfPocketGuarantee({ healthGuarantee }: { healthGuarantee: HealthGuarantee }) {
  const { title, emojis, templatedSsClaim, templatedSsClaimNonOptam } = healthGuarantee
  const t = useT()
  const { greenKind, greenValue, orangeKind, orangeValue } = claimsOf(healthGuarantee)
  return (
    <Card>
      <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
        <Emoji visual={emojis?.[0]} size="size40" />
        <VStack gap="$px8" sx={{ flex: 1 }}>
          <Text weight="medium">{title}</Text>
          <Claim
            title={greenKind && t(`app:outOfPocketGuarantee.greenTitle.${greenKind}`)}
            color="positive700"
            value={greenValue}
            secuShare={templatedSsClaim}
          />
          <Claim
            title={orangeKind && t(`app:outOfPocketGuarantee.orangeTitle.${orangeKind}`)}
            color="warning700HighContrast"
            value={orangeValue}
            secuShare={orangeValue && templatedSsClaimNonOptam}
          />
        </VStack>
      </HStack>
    </Card>
  )
}

interface ClaimProps {
  title?: string
  color: Color
  value?: string | null
  secuShare?: string | null
}

function Claim({ title, color, value, secuShare }: ClaimProps) {
  if (!title && !value && !secuShare) return null
  return (
    <Box>
      {title ? (
        <Text size="size14" weight="medium" color={color}>
          {title}
        </Text>
      ) : null}
      {value ? <TemplatedText text={value} size="size16" /> : null}
      {secuShare ? <TemplatedText text={secuShare} size="size14" color="grey700" /> : null}
    </Box>
  )
}
