import type { CompanyPricing } from '@/api-sdk/fr/insurance/contractPricing'
import { ParagraphNext, Table, VStack } from '@/design-system'
import { formatPercentage } from '@/foundation/money'
import { useT } from '../../../typed'
import { getParticipationLines } from './participationLines'

interface Props {
  companyDisplayName: string | null | undefined
  companyPricing: CompanyPricing
}

export function ParticipationTable({ companyDisplayName, companyPricing }: Props) {
  const t = useT()
  const person = t('app:employeeParticipationDescription.body.paragraph.table.beneficiary')
  const share = t('app:employeeParticipationDescription.body.paragraph.table.companyParticipation')
  return (
    <VStack gap="$px8">
      <ParagraphNext>
        {t.rich(
          'app:employeeParticipationDescription.body.paragraph.intro',
          {},
          {
            company: companyDisplayName,
          },
        )}
      </ParagraphNext>
      <Table aria-label={share}>
        <Table.Head>
          <Table.Row>
            <Table.Cell>{person}</Table.Cell>
            <Table.Cell textAlign="end">{share}</Table.Cell>
          </Table.Row>
        </Table.Head>
        <Table.Body>
          {getParticipationLines(companyPricing).map(({ name, percent }) => (
            <Table.Row key={name}>
              <Table.Cell head>
                {t(`app:employeeParticipationDescription.body.paragraph.table.${name}`)}
              </Table.Cell>
              <Table.Cell textAlign="end">{formatPercentage(percent / 100)}</Table.Cell>
            </Table.Row>
          ))}
        </Table.Body>
      </Table>
    </VStack>
  )
}
