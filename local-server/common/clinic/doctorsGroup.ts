/*
 * Serves the record of a key pair that doctors share, changes who can open it, and lets a doctor
 * hand members' keys back. theGroup keeps the mutable part in a closure: an envelope for each
 * doctor, a replaced private key and a time that doubles as a version. Apart from the plain read
 * of the record, the routes first check membership against those envelopes. Members' own keys live
 * in the memberKeys state, which recordFor reads and the recovery route updates in place.
 */
import * as jose from 'jose'
import { z } from 'zod'
import { wrapForDoctor } from '../../../src/encryption/doctors/envelopes'
import { answer, body, found, refuse } from '../../http'
import { forbidden, type Account, type Area, type World } from '../../world'
import {
  doctorGroup,
  encryptionUserId,
  jsonText,
  memberKeys,
  publicKey,
  sealed,
  userKeys,
} from '../encryption'
import { professionalAccounts } from './accounts'

/**
 * The header is compared as encoded text, so property order counts: { alg, enc } passes for the
 * private key, while the same two as { enc, alg } encode differently and fail.
 */
const header = (fields: object) => z.literal(jose.base64url.encode(JSON.stringify(fields)))
const wrappedKey = {
  encryption_user_id: z.string(),
  group_key_encryption_key_as_jwe: jsonText(
    z.strictObject({
      ...sealed,
      protected: header({ enc: 'A256GCM' }),
      header: z.strictObject({ alg: z.literal('RSA-OAEP-256') }),
      encrypted_key: z.base64url(),
    }),
  ),
}
const addition = z.strictObject({
  updated_at: z.string(),
  add_users: z.array(z.strictObject({ full_name: z.string().min(1), ...wrappedKey })).length(1),
})
const removal = z.strictObject({
  updated_at: z.string(),
  update_users: z.array(z.strictObject(wrappedKey)).min(1),
  delete_users: z.array(z.strictObject({ encryption_user_id: z.string() })),
  private_key_as_jwe: jsonText(
    z.strictObject({ ...sealed, protected: header({ alg: 'dir', enc: 'A256GCM' }) }),
  ),
})
const recovered = z.strictObject({
  keys: z.array(z.strictObject({ user_id: z.string(), device_public_key: publicKey, ...userKeys })).min(1),
})

function theGroup(world: World) {
  const keys = world.state(memberKeys)
  /** The group's key-encryption key as each doctor has it. The first gets theirs once they have a key themself. */
  const envelopes = new Map<string, string | undefined>([[encryptionUserId({ id: 195 }), undefined]])
  let privateKeyAsJwe: string | undefined
  let updatedAt = Date.now()

  return {
    envelopes,

    // An entry that is present but undefined is a doctor whose own key hadn't arrived; their
    // envelope is wrapped on the first read after it has. An account outside the map gets the
    // record with keyEncryptionKeyAsJwe undefined.
    async recordFor(account: Account) {
      const group = await doctorGroup()
      const id = encryptionUserId(account)
      const userPublicKey = keys.get(account.id)?.user_public_key
      if (envelopes.has(id) && !envelopes.get(id) && userPublicKey)
        envelopes.set(id, await wrapForDoctor(group.keyEncryptionKeyAsJwk, userPublicKey))
      return answer({
        publicKey: group.publicKeyAsPEM,
        privateKeyAsJwe: privateKeyAsJwe ?? group.privateKeyAsJwe,
        keyEncryptionKeyAsJwe: envelopes.get(id),
        updatedAt: new Date(updatedAt).toISOString(),
      })
    },

    // Nothing here awaits, so of two requests with the same updated_at the first moves the time on
    // and the second gets a 409. Checks come before writes, so a refused change leaves the group
    // as it was.
    change({ updated_at, ...change }: z.infer<typeof addition> | z.infer<typeof removal>) {
      if (updated_at !== new Date(updatedAt).toISOString()) refuse(409, 409, 'DOCTORS_GROUP_HAS_CHANGED')
      if ('add_users' in change) {
        const ids = [...professionalAccounts.keys()].map((id) => encryptionUserId({ id }))
        for (const { encryption_user_id: id } of change.add_users) if (!ids.includes(id)) forbidden()
      } else {
        // With members a, b and c, updating a and b and deleting c joins to a,b,c and passes;
        // naming c nowhere, or a twice, gives another string and a 400.
        const named = [...change.update_users, ...change.delete_users].map((one) => one.encryption_user_id)
        // Whoever is left out would keep an envelope that opens nothing.
        if (named.sort().join() !== [...envelopes.keys()].sort().join())
          refuse(400, 400, 'NOT_THE_WHOLE_GROUP')
        privateKeyAsJwe = change.private_key_as_jwe
        // The loop below writes just update_users, so without this the deleted doctors would keep
        // their entries and still count as members.
        envelopes.clear()
      }
      for (const one of 'add_users' in change ? change.add_users : change.update_users)
        envelopes.set(one.encryption_user_id, one.group_key_encryption_key_as_jwe)
      // Adding 1 keeps the time rising when the clock hasn't: a second change in millisecond 1000
      // gets 1001, so a client holding the older time is still refused.
      updatedAt = Math.max(Date.now(), updatedAt + 1)
    },
  }
}

/** The doctors share one key pair, which gives members who have lost their device key their messages back. */
export const doctorsGroup: Area = (world) => {
  const { api } = world
  const stored = world.state(memberKeys)
  const group = theGroup(world)

  function doctor(account: Account) {
    return group.envelopes.has(encryptionUserId(account)) ? account : forbidden()
  }

  api.get('/encryption/doctors-group', (c) => group.recordFor(world.member(c)))

  api.patch('/encryption/doctors-group', async (c) => {
    const account = doctor(world.member(c))
    group.change(await body(c, z.union([addition, removal])))
    return group.recordFor(account)
  })

  api.get('/encryption/keys-to-recover', (c) => {
    doctor(world.member(c))
    const waiting = [...stored].filter(([, keys]) => keys.user_secret_recovery_requested)
    return answer(
      waiting.map(([id, { user_secret_key_as_jwe, device_public_key, user_public_key }]) => ({
        user_id: encryptionUserId({ id }),
        user_secret_key_as_jwe,
        device_public_key,
        user_public_key,
      })),
    )
  })

  api.post('/encryption/recovered-keys', async (c) => {
    doctor(world.member(c))
    for (const { user_id, device_public_key, user_public_key, user_secret_key_as_jwe } of (
      await body(c, recovered)
    ).keys) {
      // The state is keyed by account id and the request carries encryption ids, so each stored id
      // is converted for the comparison. The object found is the stored one, so assigning to it
      // below completes the recovery.
      const keys = found([...stored].find(([id]) => encryptionUserId({ id }) === user_id))[1]
      if (keys.user_public_key !== user_public_key) refuse(409, 409, 'ANOTHER_USER_KEY')
      // The member may have changed the device once more: those keys wait for their own recovery.
      if (keys.device_public_key === device_public_key)
        Object.assign(keys, { user_secret_key_as_jwe, user_secret_recovery_requested: false })
    }
    return answer({})
  })
}
