import { isValidPhoneNumber } from 'libphonenumber-js/max'
import { z } from 'zod'

const line = z.string().trim().min(1).max(38)

/** What an order of glasses or lenses says of where it goes. */
export const delivery = {
  address: z.strictObject({
    recipient_name: line,
    street: line,
    info: z.string().max(38).nullish(),
    postal_code: z.string().regex(/^\d{5}$/),
    city: line,
    country: z.literal('France'),
  }),
  contact: z.strictObject({
    phone: z.string().refine((phone) => isValidPhoneNumber(phone, 'FR'), 'INVALID_PHONE'),
  }),
}
