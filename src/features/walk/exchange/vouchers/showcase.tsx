import type { GamificationVoucher } from '@/api-sdk/content/gamification'
import { Example } from '@/design-system/showcase/Example'
import { Voucher, VoucherReveal } from './Voucher'

const voucher: GamificationVoucher = {
  id: 'sample',
  code: 'sample',
  name: 'Wellbeing voucher',
  description: 'Towards any product of the shop.',
  value: 10,
  color: { red: 255, green: 216, blue: 229, alpha: 255, hex: '#ffd8e5' },
  usage: 'Valid for a year, for one order.',
}

export default function VouchersShowcase() {
  return (
    <>
      <Example title="Voucher">
        <Voucher voucher={voucher} points={1000} onPress={() => {}} />
      </Example>
      <Example title="VoucherReveal">
        <VoucherReveal voucher={voucher} />
      </Example>
    </>
  )
}
