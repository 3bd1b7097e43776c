/*
 * Checks the order in which detectLocale decides: stored choice, phone, fallback. In the last row
 * the stored nl-BE isn't offered, yet it still outranks the phone, so a French phone gets en-CA
 * and not fr-CA.
 */
import { device } from '@/platform/device'
import { storage } from '@/foundation/storage'
import { detectLocale } from './locale'

test.each([
  { stored: null, phone: 'fr', expected: 'fr-CA' },
  { stored: null, phone: 'de', expected: 'en-CA' },
  { stored: 'fr-CA', phone: 'en', expected: 'fr-CA' },
  { stored: 'nl-BE', phone: 'fr', expected: 'en-CA' },
])('stored $stored on a phone in $phone gives $expected', ({ stored, phone, expected }) => {
  if (stored) storage.setString('@ca-mobile:locale', stored)
  device.language = () => phone
  expect(detectLocale({ country: 'ca', locales: ['fr-CA', 'en-CA'], fallbackLocale: 'en-CA' })).toBe(expected)
})
