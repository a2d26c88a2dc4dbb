package school.learner.browser

import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Opens web pages in the phone's browser, even if Android would open their links in this app. */
class BrowserModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Browser")

    AsyncFunction("open") { address: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val page = Intent(Intent.ACTION_VIEW, Uri.parse(address)).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
      // Only browsers match an https URL without a host, so this selector excludes all other apps.
      page.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("https", "", null))
        .addCategory(Intent.CATEGORY_BROWSABLE)
      context.startActivity(page)
    }
  }
}
