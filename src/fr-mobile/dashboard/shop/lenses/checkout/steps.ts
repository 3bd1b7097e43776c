// Which step of an order of lenses follows which.
import type { ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import { standingOf } from '../../../../shopping/optics/statusInfo'

/** Only lenses need a prescription. */
export const firstStep = ({ items }: Pick<ContactLensCart, 'items'>) =>
  items.some(({ type }) => type !== 'solution')
    ? 'ContactLensCheckoutPrescription'
    : 'ContactLensCheckoutDelivery'

/** A problem is told, with its way out, where the paper was chosen. */
export const afterCheck = (problems: readonly PrescriptionProblem[]) =>
  problems.length ? 'ContactLensCheckoutPrescription' : 'ContactLensCheckoutDelivery'

/** Not while it waits for its payment, nor when the insurer has cancelled it at once: its own page tells of both. */
export const isThankedFor = ({ status }: Pick<ContactLensOrder, 'status'>) =>
  !['paymentPending', 'canceled'].includes(standingOf(status).title)
