import { isSolution, type ContactLensCorrection, type ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { AddContactLensToCartForm } from './AddContactLensToCartForm'
import { AddSolutionToCartForm, type FormProps } from './AddSolutionToCartForm'

interface Props extends FormProps {
  product: ContactLensProduct
  /** Chosen beforehand, for both eyes. */
  variation?: ContactLensCorrection
}

/** What of a product the member wants, and how many. */
export const AddToCartForm = ({ variation, ...props }: Props) =>
  isSolution(props.product) ? (
    <AddSolutionToCartForm {...props} />
  ) : (
    <AddContactLensToCartForm {...props} variation={variation} />
  )
