import { EyewearValuePropositions } from '../EyewearValuePropositions'
import { useGlassesCheckout } from './context'

/** What speaks for these glasses, above each step of their order. */
export const CheckoutValues = () => <EyewearValuePropositions forKid={useGlassesCheckout().checkout.forKid} />
