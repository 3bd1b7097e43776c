package expo.modules.steprecorder

import android.content.Context
import android.security.keystore.KeyGenParameterSpec
import android.security.keystore.KeyProperties
import android.util.AtomicFile
import java.io.File
import java.security.KeyStore
import java.time.LocalDate
import javax.crypto.Cipher
import javax.crypto.KeyGenerator
import javax.crypto.SecretKey
import javax.crypto.spec.GCMParameterSpec
import org.json.JSONArray
import org.json.JSONObject

/** One member's. The token is a secret: whoever holds it can report steps. */
internal data class Recording(
  val apiHost: String,
  val token: String,
  /** The day on which the walk began. */
  val startDate: LocalDate,
  /** The day from which on the system has counted. */
  val since: LocalDate? = null,
  val days: Map<LocalDate, Int> = emptyMap(),
  val unsent: Set<LocalDate> = emptySet(),
) {
  fun toJson() = JSONObject()
    .put("apiHost", apiHost)
    .put("token", token)
    .put("startDate", "$startDate")
    .putOpt("since", since?.toString())
    .put("days", JSONObject(days.mapKeys { "${it.key}" }))
    .put("unsent", JSONArray(unsent.map { "$it" }))

  companion object {
    fun of(json: JSONObject): Recording {
      val days = json.getJSONObject("days")
      val unsent = json.getJSONArray("unsent")
      return Recording(
        json.getString("apiHost"),
        json.getString("token"),
        LocalDate.parse(json.getString("startDate")),
        if (json.has("since")) LocalDate.parse(json.getString("since")) else null,
        days.keys().asSequence().associate { LocalDate.parse(it) to days.getInt(it) },
        (0 until unsent.length()).map { LocalDate.parse(unsent.getString(it)) }.toSet(),
      )
    }
  }
}

private const val KEY = "step-recorder"
private const val KEYSTORE = "AndroidKeyStore"
private const val CIPHER = "AES/GCM/NoPadding"
private const val IV_BYTES = 12

/** Holds the recording in a file whose key never leaves the phone's keystore. */
internal class Vault(context: Context) {
  private val file = AtomicFile(File(context.noBackupFilesDir, "step-recorder"))

  fun read(): Recording? = synchronized(lock) {
    if (!file.baseFile.exists()) return null
    try {
      val bytes = file.readFully()
      val cipher = Cipher.getInstance(CIPHER)
      cipher.init(Cipher.DECRYPT_MODE, key(), GCMParameterSpec(128, bytes, 0, IV_BYTES))
      Recording.of(JSONObject(String(cipher.doFinal(bytes, IV_BYTES, bytes.size - IV_BYTES))))
    } catch (_: Exception) {
      // A phone can lose its keys. The next configuration starts afresh.
      null
    }
  }

  /** Gives what is held afterwards. */
  fun change(to: (Recording?) -> Recording?): Recording? = synchronized(lock) {
    val changed = to(read()) ?: return null
    val cipher = Cipher.getInstance(CIPHER)
    cipher.init(Cipher.ENCRYPT_MODE, key())
    val bytes = cipher.iv + cipher.doFinal(changed.toJson().toString().toByteArray())
    val stream = file.startWrite()
    try {
      stream.write(bytes)
      file.finishWrite(stream)
    } catch (error: Exception) {
      file.failWrite(stream)
      throw error
    }
    changed
  }

  /** Tells whether there was anything. */
  fun empty(): Boolean = synchronized(lock) {
    val wasFull = file.baseFile.exists()
    file.delete()
    wasFull
  }

  private fun key(): SecretKey {
    val store = KeyStore.getInstance(KEYSTORE).apply { load(null) }
    (store.getKey(KEY, null) as? SecretKey)?.let { return it }
    val purposes = KeyProperties.PURPOSE_ENCRYPT or KeyProperties.PURPOSE_DECRYPT
    val spec = KeyGenParameterSpec.Builder(KEY, purposes)
      .setBlockModes(KeyProperties.BLOCK_MODE_GCM)
      .setEncryptionPaddings(KeyProperties.ENCRYPTION_PADDING_NONE)
      .build()
    return KeyGenerator.getInstance(KeyProperties.KEY_ALGORITHM_AES, KEYSTORE).apply { init(spec) }.generateKey()
  }

  private companion object {
    /** The job and the open app use the same file. */
    val lock = Any()
  }
}
