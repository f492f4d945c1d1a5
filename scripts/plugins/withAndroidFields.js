const { withMainActivity, withMainApplication } = require('expo/config-plugins');
const insertBefore = require('./insertBefore');

const FLAGS = 'com.facebook.react.internal.featureflags';

/**
 * A tapped field looks for the next one in React Native's tree, which another thread may free meanwhile: that ends the app.
 * React Native 0.86 has the mend behind a flag, later versions have it always on. Its issue 57951.
 * `loadReactNative` has set the flags, and only this call can replace them: the others keep their values.
 */
const searchSafely = `${FLAGS}.ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : ${FLAGS}.ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition() = true
      }
    )
    `;

/**
 * When a long press selects a word, Android shows the keyboard, except for texts that can only be copied. React Native
 * declares its fields as such. Its issue 57470.
 */
const showKeyboard = `override fun onActionModeStarted(mode: android.view.ActionMode) {
    super.onActionModeStarted(mode)
    val field = currentFocus as? android.widget.EditText ?: return
    val keyboard = getSystemService(android.view.inputmethod.InputMethodManager::class.java)
    if (field.hasSelection()) field.post { keyboard.showSoftInput(field, 0) }
  }

  `;

const withSafeSearch = (config) =>
  withMainApplication(config, (mod) =>
    insertBefore(mod, 'ApplicationLifecycleDispatcher.onApplicationCreate(this)', searchSafely),
  );

module.exports = (config) =>
  withMainActivity(withSafeSearch(config), (mod) => insertBefore(mod, 'override fun onCreate(', showKeyboard));
