package co.tavu.changeicon

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * Where the launcher's entries lead. Android closes what was opened by an entry that gets disabled,
 * so this opens the app, in a task of its own, and ends.
 */
class EntryActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val toApp = Intent(intent).setClassName(this, "$packageName.MainActivity")
    startActivity(toApp.setFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    finish()
  }
}
