import caveatBold from '@expo-google-fonts/caveat/700Bold/Caveat_700Bold.ttf';
import cerebriRegular from '@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf';
import cerebriMedium from '@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf';
import cerebriSemiBold from '@expo-google-fonts/hanken-grotesk/600SemiBold/HankenGrotesk_600SemiBold.ttf';
import cerebriBold from '@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf';
import iconic from '../assets/fonts/iconic.ttf';

export { caveatBold, cerebriBold, cerebriMedium, cerebriRegular, cerebriSemiBold, iconic };
