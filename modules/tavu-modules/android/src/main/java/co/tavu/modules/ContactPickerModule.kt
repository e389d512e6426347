package co.tavu.modules

import android.app.Activity
import android.content.Intent
import android.net.Uri
import android.provider.ContactsContract.CommonDataKinds.Phone
import expo.modules.kotlin.Promise
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val PICK_PHONE = 4701

/** Opens the system's list of contacts. The app can only read the number that the user picks. */
class ContactPickerModule : Module() {
  private var pendingPick: Promise? = null

  private fun readPhone(address: Uri): Map<String, String?>? {
    val context = requireNotNull(appContext.reactContext)
    val columns = arrayOf(Phone.DISPLAY_NAME, Phone.NUMBER, Phone.TYPE, Phone.LABEL)
    return context.contentResolver.query(address, columns, null, null, null)?.use {
      if (it.moveToFirst()) {
        val label = Phone.getTypeLabel(context.resources, it.getInt(2), it.getString(3))
        mapOf("name" to it.getString(0), "number" to it.getString(1), "label" to label.toString())
      } else {
        null
      }
    }
  }

  override fun definition() = ModuleDefinition {
    Name("ContactPicker")

    AsyncFunction("pick") { promise: Promise ->
      val intent = Intent(Intent.ACTION_PICK, Phone.CONTENT_URI)
      appContext.throwingActivity.startActivityForResult(intent, PICK_PHONE)
      pendingPick = promise
    }

    OnActivityResult { _, (requestCode, resultCode, data) ->
      if (requestCode == PICK_PHONE) {
        val address = data?.data?.takeIf { resultCode == Activity.RESULT_OK }
        runCatching { address?.let(::readPhone) }
          .onSuccess { pendingPick?.resolve(it) }
          .onFailure { pendingPick?.reject("ERR_CONTACT", it.message, it) }
        pendingPick = null
      }
    }
  }
}
